///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.IntrotoPresentContinuous.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key named like its enum, so it is written
/// IntrotoPresentContinuous.IntrotoPresentContinuous; the JSON namespace has a separate enum of
/// that name.
/// </summary>
public enum IntrotoPresentContinuous
{
	IntrotoPresentContinuous,
}
