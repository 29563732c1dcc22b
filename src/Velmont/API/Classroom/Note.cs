/*
 * Holds a note's values, which have no setters and come only from the constructor, so changing a
 * note means creating a new object.
 */
using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A teacher's note. Not used at present.</summary>
public sealed class Note
{
    public Note(Guid id, string? content, DateTime createdAt, bool isPrivate)
    {
        Id = id;
        Content = content;
        CreatedAt = createdAt;
        IsPrivate = isPrivate;
    }

    public Guid Id { get; }

    public string? Content { get; }

    public bool IsPrivate { get; }

    public DateTime CreatedAt { get; }
}
