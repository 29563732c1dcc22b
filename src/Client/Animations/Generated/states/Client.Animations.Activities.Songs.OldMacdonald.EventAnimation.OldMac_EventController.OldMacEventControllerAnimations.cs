///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.OldMacdonald.EventAnimation.OldMac_EventController.OldMacEventControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.OldMacdonald.EventAnimation.OldMac_EventController;

/// <summary>
/// Names the Old Macdonald event controller's animations. Two strings repeat in
/// OldMacCameraControllerAnimations, but the values are built separately here.
/// </summary>
public class OldMacEventControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation OldMacInteraction = new("OldMac_Interaction");
	/// <summary>
	/// Intro numbering starts at 0 in this class, whereas the camera class has only Intro1, so the
	/// two sets do not pair one to one.
	/// </summary>
	public static readonly global::Client.Animation OldMacIntro0 = new("OldMac_Intro0");
	public static readonly global::Client.Animation OldMacIntro1 = new("OldMac_Intro1");
	public static readonly global::Client.Animation OldMacOutro = new("OldMac_Outro");
	public static readonly global::Client.Animation OldMacVocals = new("OldMac_Vocals");
}
