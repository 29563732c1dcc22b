///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Otter.OtterController;

/// <summary>
/// Turns the otter's state names into shared Animation objects covering fishing, talking,
/// storybook, drum and idle-break states. Each is constructed once from a literal, and callers use
/// the field instead of repeating the string. The nested Parameters class adds one name to those
/// inherited from ActorAnimations.
/// </summary>
public class OtterControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FishingDiveOut = new("Fishing_DiveOut");
	public static readonly global::Client.Animation TalkCheer = new("Talk_Cheer");
	public static readonly global::Client.Animation TalkClap = new("Talk_Clap");
	/// <summary>
	/// The four Fishing_SpecialFish states are declared alphabetically (Eat, Pointing, Spawn,
	/// WaitingToEat), so do not read the order of the fields as a playing order.
	/// </summary>
	public static readonly global::Client.Animation FishingSpecialFishEat = new("Fishing_SpecialFish_Eat");
	public static readonly global::Client.Animation FishingSpecialFishPointing = new("Fishing_SpecialFish_Pointing");
	public static readonly global::Client.Animation FishingSpecialFishSpawn = new("Fishing_SpecialFish_Spawn");
	public static readonly global::Client.Animation FishingSpecialFishWaitingToEat = new("Fishing_SpecialFish_WaitingToEat");
	public static readonly global::Client.Animation Wave = new("Wave");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation SongsDrumsIdle = new("Songs_Drums_Idle");
	public static readonly global::Client.Animation SongsDrumsEnd = new("Songs_Drums_End");
	public static readonly global::Client.Animation IdleBreak1 = new("Idle_Break1");
	public static readonly global::Client.Animation IdleBreak2 = new("Idle_Break2");
	public static readonly global::Client.Animation IdleBreak3 = new("Idle_Break3");
	public static readonly global::Client.Animation IdleBreak4 = new("Idle_Break4");
	public static readonly global::Client.Animation Attention = new("Attention");
	/// <summary>
	/// DiveIn and DiveIn2 have no Fishing prefix, although the opposite move is "Fishing_DiveOut".
	/// Filtering by that prefix would find the dive out and miss both dives in.
	/// </summary>
	public static readonly global::Client.Animation DiveIn = new("DiveIn");
	public static readonly global::Client.Animation TalkExcited = new("Talk_Excited");
	public static readonly global::Client.Animation DiveIn2 = new("DiveIn2");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Distinct from the Attention state above: this names a controller parameter, that one a
		/// state.
		/// </summary>
		public const string CallingAttention = "CallingAttention";
	}
}
