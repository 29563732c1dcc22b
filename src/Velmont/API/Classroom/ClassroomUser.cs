using System;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>The teacher's account record. A guest's is empty.</summary>
public sealed class ClassroomUser : ApplicationUser
{
    public override RoleType Role => RoleType.Teacher;

    /// <summary>Not used at present.</summary>
    public Guid SchoolId { get; set; }

    /// <summary>Not used at present.</summary>
    public string? SchoolName { get; set; }

    public ClassroomFeatureLevel FeatureLevel { get; set; }

    /// <summary>Whether the backend requests a device survey.</summary>
    public bool RequiresSurvey { get; set; }
}
