using System;
using Velmont.Wrenfold.API.Models.Shared;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A pupil of a class.</summary>
public class Student
{
    public Student(Guid id, string? name, string? englishName)
    {
        Id = id;
        Name = name;
        EnglishName = englishName;
    }

    public Guid Id { get; }

    public string? Name { get; }

    /// <summary>The pupil's English name, which the roll call shows in large letters.</summary>
    public string? EnglishName { get; }

    public Avatar? Avatar { get; set; }
}
