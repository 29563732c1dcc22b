///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.RollCall.UIs_.Sprites.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.RollCall.UIs_;

/// <summary>
/// Keys for the two RollCall student block sprites; the active one is 0, so a default value means
/// StudentBlockActive.
/// </summary>
public enum Sprites
{
	StudentBlockActive,
	StudentBlock,
}
