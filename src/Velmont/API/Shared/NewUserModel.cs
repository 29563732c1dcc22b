/*
 * Carries a new account's id, names, temporary password and role in get-only properties that the
 * constructor alone sets, so an instance cannot change afterwards; the three strings may be null,
 * and nothing is checked.
 */
using System;
using Velmont.Wrenfold.Shared.Account;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>An account that the backend has just created. Not used at present.</summary>
public sealed class NewUserModel
{
    public NewUserModel(Guid id, string? username, string? temporaryPassword, RoleType role, string? fullname)
    {
        Id = id;
        Username = username;
        TemporaryPassword = temporaryPassword;
        Role = role;
        Fullname = fullname;
    }

    public Guid Id { get; }

    public string? Username { get; }

    public string? TemporaryPassword { get; }

    public RoleType Role { get; }

    public string? Fullname { get; }
}
