///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Hello.Physicals.MainKidAnimation.MainKidContainerController.MainKidContainerControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Hello.Physicals.MainKidAnimation.MainKidContainerController;

/// <summary>
/// Names the main kid container's animations, where many strings encode an A or B variant. Still,
/// answer and exit names exist for both letters, and two swap names link them, so callers that
/// track the current letter can select the matching field.
/// </summary>
public class MainKidContainerControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// Entrances are numbered 1 to 4 and carry no letter; the last two are declared at the end of
	/// the class.
	/// </summary>
	public static readonly global::Client.Animation MainKidEnter1 = new("MainKid_Enter1");
	public static readonly global::Client.Animation MainKidEnter2 = new("MainKid_Enter2");
	public static readonly global::Client.Animation MainKidAStill = new("MainKid_A_Still");
	public static readonly global::Client.Animation MainKidBStill = new("MainKid_B_Still");
	/// <summary>
	/// Direction is part of the name: AtoB and BtoA are separate animations.
	/// </summary>
	public static readonly global::Client.Animation MainKidSwapAtoB = new("MainKid_Swap_AtoB");
	public static readonly global::Client.Animation MainKidSwapBtoA = new("MainKid_Swap_BtoA");
	public static readonly global::Client.Animation MainKidAAnswer = new("MainKid_A_Answer");
	public static readonly global::Client.Animation MainKidBAnswer = new("MainKid_B_Answer");
	public static readonly global::Client.Animation Blank = new("Blank");
	/// <summary>
	/// Number and letter combine freely, giving 1A, 1B, 2A and 2B. The declaration order is not
	/// sorted, so check the suffix when editing.
	/// </summary>
	public static readonly global::Client.Animation MainKidExit1A = new("MainKid_Exit1A");
	public static readonly global::Client.Animation MainKidExit2B = new("MainKid_Exit2B");
	public static readonly global::Client.Animation MainKidExit2A = new("MainKid_Exit2A");
	public static readonly global::Client.Animation MainKidExit1B = new("MainKid_Exit1B");
	public static readonly global::Client.Animation MainKidEnter3 = new("MainKid_Enter3");
	public static readonly global::Client.Animation MainKidEnter4 = new("MainKid_Enter4");
}
