///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.SetupFlow.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens;

public enum SetupFlow
{
	AuthPrompt,
	ContentPanel,
	EmailOffer,
	SetupFlowBG,
	SetupFlowPopup,
	SetupFlowSettings,
}
