using System;
using Velmont.Wrenfold.Shared.World;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>The saved state of one story point.</summary>
public sealed class StoryThread
{
    public Guid StoryThreadId { get; set; }

    public Guid StoryPointId { get; set; }

    public StoryState State { get; set; }
}
