using System;
using Velmont.Wrenfold.Shared.World;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>How far one point of a story has come.</summary>
public sealed class StoryThread
{
    public Guid StoryThreadId { get; set; }

    public Guid StoryPointId { get; set; }

    public StoryState State { get; set; }
}
