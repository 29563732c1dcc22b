///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Student.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the student's greetings, all short hellos, with HelloE at 0 and Hello1 as a separate entry
/// at 4.
/// </summary>
public enum Student
{
	HelloE,
	HelloThere,
	Hey,
	HiE,
	Hello1,
}
