using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared.Course;

/// <summary>The backend's short description of a course. Not used at present.</summary>
public sealed class Course
{
    public Course(Guid id, string? name)
    {
        Id = id;
        Name = name;
    }

    public Guid Id { get; }

    public string? Name { get; }
}
