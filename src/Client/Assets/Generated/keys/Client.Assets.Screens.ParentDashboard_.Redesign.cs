///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.ParentDashboard_.Redesign.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.ParentDashboard_;

/// <summary>
/// Names the redesigned dashboard's images. The level buttons take 0 for the intro and 1 to 9 for A
/// to I, so C is 3; navigation buttons and labels follow in active and normal pairs, then two list
/// masks.
/// </summary>
public enum Redesign
{
	ButtonLevelActivitedIntro,
	ButtonLevelActivitedA,
	ButtonLevelActivitedB,
	ButtonLevelActivitedC,
	ButtonLevelActivitedD,
	ButtonLevelActivitedE,
	ButtonLevelActivitedF,
	ButtonLevelActivitedG,
	ButtonLevelActivitedH,
	ButtonLevelActivitedI,
	ButtonMainNavActivited,
	ButtonMainNavNormal,
	LabelActivied,
	LabelNormal,
	ListingsMaskBottom,
	ListingsMaskTop,
}
