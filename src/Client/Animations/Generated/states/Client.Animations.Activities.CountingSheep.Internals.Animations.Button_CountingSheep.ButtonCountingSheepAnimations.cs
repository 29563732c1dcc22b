///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.CountingSheep.Internals.Animations.Button_CountingSheep.ButtonCountingSheepAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.CountingSheep.Internals.Animations.Button_CountingSheep;

/// <summary>
/// Names the answer button's animations for the counting sheep activity. Field names drop the
/// underscores of the strings, so CorrectButtonCountingSheep is built from
/// "Correct_Button_CountingSheep"; a search or comparison by text has to use the underscored form.
/// Default and Dialogue come from the base class, and their strings have no such suffix.
/// </summary>
public class ButtonCountingSheepAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CorrectButtonCountingSheep = new("Correct_Button_CountingSheep");
	public static readonly global::Client.Animation EnterButtonCountingSheep = new("Enter_Button_CountingSheep");
	public static readonly global::Client.Animation IdleButtonCountingSheep = new("Idle_Button_CountingSheep");
	public static readonly global::Client.Animation IncorrectButtonCountingSheep = new("Incorrect_Button_CountingSheep");
	public static readonly global::Client.Animation DisappearButtonCountingSheep = new("Disappear_Button_CountingSheep");
}
