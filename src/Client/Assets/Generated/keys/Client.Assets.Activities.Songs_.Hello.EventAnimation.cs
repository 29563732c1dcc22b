///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.EventAnimation.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello;

/// <summary>
/// Holds the one event animation key for the Hello song, HelloEventController, at the default value
/// 0.
/// </summary>
public enum EventAnimation
{
	HelloEventController,
}
