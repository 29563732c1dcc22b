using System;
using System.Collections.Generic;
using Velmont.Wrenfold.Shared.Account;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>A signed-in account as the backend describes it.</summary>
public class ApplicationUser
{
    public Guid Id { get; set; }

    public string? UserName { get; set; }

    public string? Email { get; set; }

    public string? Name { get; set; }

    /// <summary>The role, determined by the account's type regardless of what the backend sends.</summary>
    public virtual RoleType Role => RoleType.None;

    /// <summary>The product flags of the account.</summary>
    public Dictionary<string, string?>? Flags { get; set; }
}
