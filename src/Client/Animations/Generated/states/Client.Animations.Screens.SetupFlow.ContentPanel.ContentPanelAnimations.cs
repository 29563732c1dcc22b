///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.SetupFlow.ContentPanel.ContentPanelAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.SetupFlow.ContentPanel;

/// <summary>
/// Pairs the shared animations of a content panel, with separate enter and exit versions for going
/// back, with the parameter names for those four moves.
/// </summary>
public class ContentPanelAnimations
{
	public static readonly global::Client.Animation ContentPanelEnter = new("ContentPanel_Enter");
	public static readonly global::Client.Animation ContentPanelExit = new("ContentPanel_Exit");
	/// <summary>
	/// The one name here without the "ContentPanel_" prefix, and the one animation with no
	/// parameter counterpart.
	/// </summary>
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation ContentPanelBackEnter = new("ContentPanel_Back_Enter");
	public static readonly global::Client.Animation ContentPanelBackExit = new("ContentPanel_Back_Exit");
	
	public class Parameters : global::ActorAnimations.Parameters
	{
		public const string Enter = "Enter";
		public const string Exit = "Exit";
		/// <summary>
		/// Keeps its inner underscore but not the prefix: "Back_Enter" goes with
		/// "ContentPanel_Back_Enter".
		/// </summary>
		public const string BackEnter = "Back_Enter";
		public const string BackExit = "Back_Exit";
	}
}
