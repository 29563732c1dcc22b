using System;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>The saved state of one story point.</summary>
public sealed record SerializedStoryState(Guid StoryThreadID, Guid StoryPointID, StoryState State);
