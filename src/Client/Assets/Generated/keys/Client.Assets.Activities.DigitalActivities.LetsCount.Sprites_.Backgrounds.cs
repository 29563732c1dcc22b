///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Backgrounds.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_;

public enum Backgrounds
{
	BgBlue,
	BgGreen,
	BgPink,
	BgYellow,
}
