///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MemoryMatch_.Settings.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MemoryMatch_;

/// <summary>
/// Holds the one settings key for MemoryMatch_, apart from its image and interface keys in
/// RewardImages and UI.
/// </summary>
public enum Settings
{
	MemoryMatchActivitySettings,
}
