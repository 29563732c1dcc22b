///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Bulldog.BulldogController.BulldogControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Bulldog.BulldogController;

/// <summary>
/// Holds the bulldog's state names as ready-made Animation objects, grouped by name prefix into
/// idle, talking, cooking, storybook, song and sleep states. Each object is built from its own
/// string literal during static initialisation and is shared by the callers that read it. A nested
/// Parameters class extends the one from ActorAnimations, so states and parameters are both reached
/// through this one type.
/// </summary>
public class BulldogControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation IdleSleep = new("Idle_Sleep");
	/// <summary>
	/// Cooking_Idle1 stands apart from Cooking_Idle2 to 5, which come further down. The order of
	/// the fields has no effect, because each initialiser uses only its own literal and never
	/// another field.
	/// </summary>
	public static readonly global::Client.Animation CookingIdle1 = new("Cooking_Idle1");
	public static readonly global::Client.Animation IdleBreak1 = new("Idle_Break1");
	public static readonly global::Client.Animation IdleBreak2 = new("Idle_Break2");
	public static readonly global::Client.Animation IdleBreak3 = new("Idle_Break3");
	public static readonly global::Client.Animation IdleBreak4 = new("Idle_Break4");
	/// <summary>
	/// The four negative and four positive talk variants are separate fields, not an array. Code
	/// that picks a variant at random has to list the fields itself, and a fifth variant would not
	/// join that choice until it was added there.
	/// </summary>
	public static readonly global::Client.Animation TalkNegative1 = new("Talk_Negative1");
	public static readonly global::Client.Animation TalkNegative2 = new("Talk_Negative2");
	public static readonly global::Client.Animation TalkNegative3 = new("Talk_Negative3");
	public static readonly global::Client.Animation TalkNegative4 = new("Talk_Negative4");
	public static readonly global::Client.Animation TalkPositive1 = new("Talk_Positive1");
	public static readonly global::Client.Animation TalkPositive2 = new("Talk_Positive2");
	public static readonly global::Client.Animation TalkPositive3 = new("Talk_Positive3");
	public static readonly global::Client.Animation TalkPositive4 = new("Talk_Positive4");
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation CookingBreak1 = new("Cooking_Break1");
	public static readonly global::Client.Animation CookingBreak2 = new("Cooking_Break2");
	public static readonly global::Client.Animation CookingIdle2 = new("Cooking_Idle2");
	public static readonly global::Client.Animation CookingIdle3 = new("Cooking_Idle3");
	public static readonly global::Client.Animation CookingIdle4 = new("Cooking_Idle4");
	public static readonly global::Client.Animation CookingIdle5 = new("Cooking_Idle5");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation Wave = new("Wave");
	/// <summary>
	/// Each underscore is removed, not just the first, so "Songs_Bass_Idle" becomes SongsBassIdle.
	/// </summary>
	public static readonly global::Client.Animation SongsBassIdle = new("Songs_Bass_Idle");
	public static readonly global::Client.Animation SongsBassEnd = new("Songs_Bass_End");
	public static readonly global::Client.Animation SleepTransition1 = new("Sleep_Transition1");
	public static readonly global::Client.Animation SleepTransition2 = new("Sleep_Transition2");
	public static readonly global::Client.Animation Attention = new("Attention");
	
	/// <summary>
	/// The new modifier states that hiding the inherited Parameters is intended; without it the
	/// compiler would warn.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
