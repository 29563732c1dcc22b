using System;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>How far one story point had come when it was saved.</summary>
public sealed record SerializedStoryState(Guid StoryThreadID, Guid StoryPointID, StoryState State);
