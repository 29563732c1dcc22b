/*
 * Adds credentials to Student, whose constructor stores the id and names; either credential may be
 * null, and neither can be set after construction.
 */
using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A pupil with their sign-in credentials.</summary>
public sealed class StudentAccount : Student
{
    public StudentAccount(Guid id, string? name, string? englishName, string? userName, string? passKey)
        : base(id, name, englishName)
    {
        UserName = userName;
        PassKey = passKey;
    }

    public string? UserName { get; }

    public string? PassKey { get; }
}
