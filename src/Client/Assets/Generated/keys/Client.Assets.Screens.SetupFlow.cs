///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.SetupFlow.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the setup flow's popup, background, settings and panels, alphabetically from 0 to 5, not
/// in step order.
/// </summary>
public enum SetupFlow
{
	AuthPrompt,
	ContentPanel,
	EmailOffer,
	SetupFlowBG,
	SetupFlowPopup,
	SetupFlowSettings,
}
