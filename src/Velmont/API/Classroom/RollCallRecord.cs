using System;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>One pupil's attendance at a lesson.</summary>
public sealed class RollCallRecord
{
    public Guid AccountId { get; set; }

    public RollCallStatus Status { get; set; }
}
