///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.TutorialPopup.TutorialPopupAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.TutorialPopup;

/// <summary>
/// Lists the tutorial popups as shared Client.Animation objects and, in the nested Parameters
/// class, as string constants. The two sets use different spellings, so a caller needs the
/// animation field for one purpose and the parameter constant for the other. No code here links a
/// parameter to an animation.
/// </summary>
public class TutorialPopupAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation TutorialMushroom = new("Tutorial-Mushroom");
	public static readonly global::Client.Animation TutorialFishing = new("Tutorial-Fishing");
	public static readonly global::Client.Animation TutorialSpellSwipe = new("Tutorial-SpellSwipe");
	public static readonly global::Client.Animation TutorialSpellVoice = new("Tutorial-SpellVoice");
	public static readonly global::Client.Animation TutorialSpellUnjumble = new("Tutorial-SpellUnjumble");
	/// <summary>
	/// The name says "Guided", while the closest parameter is "spellunguided", so look names up
	/// rather than deriving one set from the other.
	/// </summary>
	public static readonly global::Client.Animation TutorialSpellGuided = new("Tutorial-SpellGuided");
	public static readonly global::Client.Animation TutorialRobot = new("Tutorial-Robot");
	/// <summary>
	/// The "-listen" suffix is lower case, unlike the words before it. Fishing and Robot have no
	/// listen variant.
	/// </summary>
	public static readonly global::Client.Animation TutorialMushroomListen = new("Tutorial-Mushroom-listen");
	public static readonly global::Client.Animation TutorialSpellSwipeListen = new("Tutorial-SpellSwipe-listen");
	public static readonly global::Client.Animation TutorialSpellVoiceListen = new("Tutorial-SpellVoice-listen");
	public static readonly global::Client.Animation TutorialSpellUnjumbleListen = new("Tutorial-SpellUnjumble-listen");
	public static readonly global::Client.Animation TutorialSpellUnguidedListen = new("Tutorial-SpellUnguided-listen");
	/// <summary>
	/// The sole picture variant; it belongs to SpellVoice.
	/// </summary>
	public static readonly global::Client.Animation TutorialSpellVoicePicture = new("Tutorial-SpellVoice-picture");
	
	/// <summary>
	/// Hides the inherited Parameters on purpose while still extending it.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// These values are all lower case and have no "Tutorial-" prefix:
		/// "Tutorial-Mushroom-listen" above corresponds to "mushroom-listen" here.
		/// </summary>
		public const string Mushroom = "mushroom";
		public const string MushroomListen = "mushroom-listen";
		public const string Fishing = "fishing";
		public const string Spellswipe = "spellswipe";
		public const string SpellswipeListen = "spellswipe-listen";
		public const string Spellvoice = "spellvoice";
		public const string SpellvoiceListen = "spellvoice-listen";
		public const string SpellvoicePicture = "spellvoice-picture";
		public const string Spellunjumble = "spellunjumble";
		public const string SpellunjumbleListen = "spellunjumble-listen";
		public const string Spellunguided = "spellunguided";
		public const string SpellunguidedListen = "spellunguided-listen";
		public const string Robot = "robot";
	}
}
