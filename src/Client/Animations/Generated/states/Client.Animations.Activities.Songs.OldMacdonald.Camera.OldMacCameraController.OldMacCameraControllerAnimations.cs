///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.OldMacdonald.Camera.OldMacCameraController.OldMacCameraControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.OldMacdonald.Camera.OldMacCameraController;

/// <summary>
/// Provides the camera animation names for the Old Macdonald song as static Client.Animation
/// fields. "OldMac_Intro1" and "OldMac_Outro" also occur in OldMacEventControllerAnimations, so
/// take the field from the class that matches the controller being driven.
/// </summary>
public class OldMacCameraControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation OldMacInteractEnd1 = new("OldMac_InteractEnd1");
	public static readonly global::Client.Animation OldMacIntro1 = new("OldMac_Intro1");
	public static readonly global::Client.Animation OldMacPreIntro1 = new("OldMac_PreIntro1");
	public static readonly global::Client.Animation OldMacStageAnimal1 = new("OldMac_StageAnimal1");
	/// <summary>
	/// One of the names without a trailing digit, as are OldMacOutro and OldMacLookAtBand; the
	/// others end in 1, and that digit is part of the string.
	/// </summary>
	public static readonly global::Client.Animation OldMacStageFullframeStill = new("OldMac_StageFullframeStill");
	public static readonly global::Client.Animation OldMacBandLongShot1 = new("OldMac_BandLongShot1");
	public static readonly global::Client.Animation OldMacStageLongShot1 = new("OldMac_StageLongShot1");
	public static readonly global::Client.Animation OldMacOutro = new("OldMac_Outro");
	public static readonly global::Client.Animation OldMacLookAtBand = new("OldMac_LookAtBand");
}
