///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.EventAnimation.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald;

/// <summary>
/// Holds one key for the song's event controller, kept in its own type apart from the Camera key.
/// </summary>
public enum EventAnimation
{
	OldMacEventController,
}
