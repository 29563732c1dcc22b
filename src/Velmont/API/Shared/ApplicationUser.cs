using System;
using System.Collections.Generic;
using Velmont.Wrenfold.Shared.Account;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>A signed-in account as the backend describes it.</summary>
public class ApplicationUser
{
    public Guid Id { get; set; }

    public string? UserName { get; set; }

    /// <summary>Not used at present.</summary>
    public string? Email { get; set; }

    public string? Name { get; set; }

    /// <summary>The role, which depends on the class of this record and not on what the backend sends. Not used at present.</summary>
    public virtual RoleType Role => RoleType.None;

    /// <summary>The product flags of the account.</summary>
    public Dictionary<string, string?>? Flags { get; set; }
}
