///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.JSON.IntrotoPresentContinuous.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook.JSON;

/// <summary>
/// Declares no keys, so its default value 0 has no name and Enum.GetValues returns an empty array.
/// </summary>
public enum IntrotoPresentContinuous
{
}
