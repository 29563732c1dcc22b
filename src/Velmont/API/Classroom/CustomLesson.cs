using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A lesson that a school has created.</summary>
public sealed class CustomLesson
{
    public Guid Id { get; set; }

    public string? Name { get; set; }

    /// <summary>The lesson document as JSON text.</summary>
    public string? Lesson { get; set; }
}
