///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentAnimController;

/// <summary>
/// Gives the student's many states one shared Animation object each, so callers refer to a
/// compile-checked field instead of a string. States declared directly in the class stand apart
/// from those in TopLayer and FaceLayer, which carry their own layer index. Parameter names sit in
/// a nested Parameters class that extends the one from ActorAnimations. There is no logic and no
/// mutable field: static initialisers build the objects and callers only read them. To add a state,
/// add a field whose string is the exact state name.
/// </summary>
public class StudentAnimControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// The underscore before the number is dropped too, so "Idle_Sitting_1" becomes IdleSitting1,
	/// while "Speech_Neutral1" below becomes SpeechNeutral1. Both forms look alike in C#, so the
	/// string cannot be worked out from the field name.
	/// </summary>
	public static readonly global::Client.Animation IdleSitting1 = new("Idle_Sitting_1");
	public static readonly global::Client.Animation IdleSitting2 = new("Idle_Sitting_2");
	public static readonly global::Client.Animation IdleSitting3 = new("Idle_Sitting_3");
	public static readonly global::Client.Animation IdleSitting4 = new("Idle_Sitting_4");
	public static readonly global::Client.Animation SpeechNeutral1 = new("Speech_Neutral1");
	public static readonly global::Client.Animation SpeechNeutral2 = new("Speech_Neutral2");
	public static readonly global::Client.Animation SpeechExcited1 = new("Speech_Excited1");
	public static readonly global::Client.Animation IdleListening1 = new("Idle_Listening1");
	public static readonly global::Client.Animation IdleListening2 = new("Idle_Listening2");
	public static readonly global::Client.Animation IdleListening3 = new("Idle_Listening3");
	/// <summary>
	/// There is no Dialogue or Dialogue1 field in this class, so the number does not imply a series
	/// here.
	/// </summary>
	public static readonly global::Client.Animation Dialogue2 = new("Dialogue2");
	/// <summary>
	/// The bench pose starts with Idle, but its enter and exit states are "Sitting_Bench_Enter" and
	/// "Sitting_Bench_Exit". Adding a suffix to this name does not give either of them.
	/// </summary>
	public static readonly global::Client.Animation IdleSittingBench = new("Idle_Sitting_Bench");
	public static readonly global::Client.Animation IdleLeaningWall = new("Idle_Leaning_Wall");
	/// <summary>
	/// The endings combine a first digit from 1 to 4 with a second digit of 1 or 2, giving eight
	/// states. They are not consecutive numbers: after 12 comes 21, so a loop from 11 to 42 would
	/// ask for names that do not exist.
	/// </summary>
	public static readonly global::Client.Animation IdleSittingTransition11 = new("Idle_Sitting_Transition_11");
	public static readonly global::Client.Animation IdleSittingTransition12 = new("Idle_Sitting_Transition_12");
	public static readonly global::Client.Animation IdleSittingTransition21 = new("Idle_Sitting_Transition_21");
	public static readonly global::Client.Animation IdleSittingTransition31 = new("Idle_Sitting_Transition_31");
	public static readonly global::Client.Animation IdleSittingTransition32 = new("Idle_Sitting_Transition_32");
	public static readonly global::Client.Animation IdleSittingTransition41 = new("Idle_Sitting_Transition_41");
	public static readonly global::Client.Animation IdleSittingTransition42 = new("Idle_Sitting_Transition_42");
	/// <summary>
	/// Belongs with Idle_Sitting_Transition_21 although it is declared after the 42 state.
	/// </summary>
	public static readonly global::Client.Animation IdleSittingTransition22 = new("Idle_Sitting_Transition_22");
	/// <summary>
	/// The first wall pose has no number, so the pair is Idle_Leaning_Wall and Idle_Leaning_Wall_2.
	/// </summary>
	public static readonly global::Client.Animation IdleLeaningWall2 = new("Idle_Leaning_Wall_2");
	public static readonly global::Client.Animation SpeechNeutral3 = new("Speech_Neutral3");
	public static readonly global::Client.Animation SittingBenchEnter = new("Sitting_Bench_Enter");
	public static readonly global::Client.Animation SittingBenchExit = new("Sitting_Bench_Exit");
	public static readonly global::Client.Animation ListeningSounds = new("Listening_Sounds");
	/// <summary>
	/// This pose has an enter state but no matching exit field in this class, unlike the bench,
	/// guitar or kite states.
	/// </summary>
	public static readonly global::Client.Animation ListeningSoundsEnter = new("Listening_Sounds_Enter");
	public static readonly global::Client.Animation GetOutOfBed = new("GetOutOfBed");
	public static readonly global::Client.Animation GenderJump = new("GenderJump");
	public static readonly global::Client.Animation DoorLocked = new("Door_Locked");
	public static readonly global::Client.Animation IntroTurn = new("Intro_Turn");
	public static readonly global::Client.Animation GmReaction = new("Gm_Reaction");
	public static readonly global::Client.Animation EnterArea = new("Enter_Area");
	public static readonly global::Client.Animation YoyoTrick = new("Yoyo_Trick");
	public static readonly global::Client.Animation YoyoLoop = new("Yoyo_Loop");
	public static readonly global::Client.Animation LookAt = new("LookAt");
	/// <summary>
	/// The bare name is the middle of a set whose other parts are Hackysack_Enter and
	/// Hackysack_Exit. Build, Racecar, Type and Ufo follow the same pattern.
	/// </summary>
	public static readonly global::Client.Animation Hackysack = new("Hackysack");
	public static readonly global::Client.Animation HackysackEnter = new("Hackysack_Enter");
	public static readonly global::Client.Animation Gesture = new("Gesture");
	/// <summary>
	/// Here the string is "Wave_1", while the bulldog, mole and otter classes use plain "Wave", so
	/// wave code shared between actors cannot rely on one string.
	/// </summary>
	public static readonly global::Client.Animation Wave1 = new("Wave_1");
	public static readonly global::Client.Animation Point = new("Point");
	public static readonly global::Client.Animation ItemCollect = new("Item_Collect");
	public static readonly global::Client.Animation HackysackExit = new("Hackysack_Exit");
	public static readonly global::Client.Animation Pattycake = new("Pattycake");
	public static readonly global::Client.Animation CointossFountain = new("Cointoss_Fountain");
	public static readonly global::Client.Animation PickingFruit = new("Picking_Fruit");
	public static readonly global::Client.Animation FeedingBirds = new("Feeding_Birds");
	public static readonly global::Client.Animation Watering = new("Watering");
	public static readonly global::Client.Animation TreeInteract = new("Tree_Interact");
	public static readonly global::Client.Animation TreeInteract2 = new("Tree_Interact2");
	/// <summary>
	/// Declared before Teleport_Start, which shows again that the order of the fields says nothing
	/// about the order of play.
	/// </summary>
	public static readonly global::Client.Animation TeleportEnd = new("Teleport_End");
	public static readonly global::Client.Animation TeleportStart = new("Teleport_Start");
	/// <summary>
	/// Enter, exit and idle share the full Bedroom_Customisation prefix. The Bed states below start
	/// with "Bed_", so match on the underscore as well to keep the two groups apart.
	/// </summary>
	public static readonly global::Client.Animation BedroomCustomisationEnter = new("Bedroom_Customisation_Enter");
	public static readonly global::Client.Animation BedroomCustomisationExit = new("Bedroom_Customisation_Exit");
	public static readonly global::Client.Animation BedroomCustomisationIdle = new("Bedroom_Customisation_Idle");
	public static readonly global::Client.Animation Baseball = new("Baseball");
	public static readonly global::Client.Animation BasketballDunk = new("Basketball_Dunk");
	public static readonly global::Client.Animation BasketballSwish = new("Basketball_Swish");
	public static readonly global::Client.Animation BedEnter = new("Bed_Enter");
	public static readonly global::Client.Animation BedExit = new("Bed_Exit");
	public static readonly global::Client.Animation BedIdle = new("Bed_Idle");
	/// <summary>
	/// Guitar, Bed, Marshmallow and Tent name their middle state Idle, whereas Kite, Rocking_Horse
	/// and Wallball name it Loop. A helper that builds names from a prefix must know which ending
	/// applies.
	/// </summary>
	public static readonly global::Client.Animation GuitarEnter = new("Guitar_Enter");
	public static readonly global::Client.Animation GuitarExit = new("Guitar_Exit");
	public static readonly global::Client.Animation GuitarIdle = new("Guitar_Idle");
	/// <summary>
	/// Mount and Dismount take the place of the Enter and Exit endings used by Rocking_Horse; the
	/// matching Horse_Idle is declared further down.
	/// </summary>
	public static readonly global::Client.Animation HorseDismount = new("Horse_Dismount");
	public static readonly global::Client.Animation HorseMount = new("Horse_Mount");
	public static readonly global::Client.Animation KiteEnter = new("Kite_Enter");
	public static readonly global::Client.Animation KiteExit = new("Kite_Exit");
	public static readonly global::Client.Animation KiteLoop = new("Kite_Loop");
	public static readonly global::Client.Animation LampToggle = new("Lamp_Toggle");
	public static readonly global::Client.Animation MarshmallowEnter = new("Marshmallow_Enter");
	public static readonly global::Client.Animation MarshmallowExit = new("Marshmallow_Exit");
	public static readonly global::Client.Animation MarshmallowIdle = new("Marshmallow_Idle");
	public static readonly global::Client.Animation RockingHorseEnter = new("Rocking_Horse_Enter");
	public static readonly global::Client.Animation RockingHorseExit = new("Rocking_Horse_Exit");
	public static readonly global::Client.Animation RockingHorseLoop = new("Rocking_Horse_Loop");
	public static readonly global::Client.Animation TentEnter = new("Tent_Enter");
	public static readonly global::Client.Animation TentExit = new("Tent_Exit");
	public static readonly global::Client.Animation TentIdle = new("Tent_Idle");
	/// <summary>
	/// The first of the two build states has no number, so there is no Sandcastle_Build1.
	/// </summary>
	public static readonly global::Client.Animation SandcastleBuild = new("Sandcastle_Build");
	public static readonly global::Client.Animation SandcastleBuild2 = new("Sandcastle_Build2");
	public static readonly global::Client.Animation HorseIdle = new("Horse_Idle");
	public static readonly global::Client.Animation WallballEnter = new("Wallball_Enter");
	public static readonly global::Client.Animation WallballExit = new("Wallball_Exit");
	public static readonly global::Client.Animation WallballLoop = new("Wallball_Loop");
	/// <summary>
	/// Not related by name to the Sandcastle_Build states; its own companions are Build_Enter and
	/// Build_Exit.
	/// </summary>
	public static readonly global::Client.Animation Build = new("Build");
	public static readonly global::Client.Animation BuildEnter = new("Build_Enter");
	public static readonly global::Client.Animation BuildExit = new("Build_Exit");
	public static readonly global::Client.Animation Racecar = new("Racecar");
	public static readonly global::Client.Animation RacecarEnter = new("Racecar_Enter");
	public static readonly global::Client.Animation RacecarExit = new("Racecar_Exit");
	public static readonly global::Client.Animation Photoshoot = new("Photoshoot");
	public static readonly global::Client.Animation Slide = new("Slide");
	/// <summary>
	/// Inside this class, an expression that starts with Type finds this field before System.Type,
	/// so write System.Type in full when the .NET type is meant.
	/// </summary>
	public static readonly global::Client.Animation Type = new("Type");
	public static readonly global::Client.Animation TypeExit = new("Type_Exit");
	public static readonly global::Client.Animation TypeEnter = new("Type_Enter");
	public static readonly global::Client.Animation Ufo = new("Ufo");
	public static readonly global::Client.Animation UfoEnter = new("Ufo_Enter");
	public static readonly global::Client.Animation UfoExit = new("Ufo_Exit");
	/// <summary>
	/// A single state with no enter or exit fields, as with Holotable and Clawmachine below.
	/// </summary>
	public static readonly global::Client.Animation Kennel = new("Kennel");
	public static readonly global::Client.Animation Holotable = new("Holotable");
	public static readonly global::Client.Animation Clawmachine = new("Clawmachine");
	public static readonly global::Client.Animation Vomit = new("Vomit");
	/// <summary>
	/// Runs from 1 to 9, while KidSilhouetteControllerAnimations stops at Cheer6. A number picked
	/// for the student can therefore be out of range for the silhouette.
	/// </summary>
	public static readonly global::Client.Animation Cheer1 = new("Cheer1");
	public static readonly global::Client.Animation Cheer2 = new("Cheer2");
	public static readonly global::Client.Animation Cheer3 = new("Cheer3");
	public static readonly global::Client.Animation Cheer4 = new("Cheer4");
	public static readonly global::Client.Animation Cheer5 = new("Cheer5");
	public static readonly global::Client.Animation Cheer6 = new("Cheer6");
	public static readonly global::Client.Animation Cheer7 = new("Cheer7");
	public static readonly global::Client.Animation Cheer8 = new("Cheer8");
	public static readonly global::Client.Animation Cheer9 = new("Cheer9");
	/// <summary>
	/// Series without a first number: Dance, Dance2, Dance3. The cheers above do start at 1, so the
	/// two need different handling when a name is built from a counter.
	/// </summary>
	public static readonly global::Client.Animation Dance = new("Dance");
	public static readonly global::Client.Animation Dance2 = new("Dance2");
	public static readonly global::Client.Animation Dance3 = new("Dance3");
	public static readonly global::Client.Animation TurnOnTheSpot = new("TurnOnTheSpot");
	
	/// <summary>
	/// Separate static class with its own static fields, initialised independently of the outer
	/// class. It cannot be instantiated and serves only to keep the states of this layer together
	/// with their index.
	/// </summary>
	public static class TopLayer
	{
		/// <summary>
		/// A const is fixed at compile time, so reading it does not trigger creation of the
		/// Animation objects below. If the layer order in the controller changes, this number has
		/// to change with it.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		/// <summary>
		/// FaceLayer repeats "New State", and qualifying the field as TopLayer.NewState or
		/// FaceLayer.NewState is what tells the two apart.
		/// </summary>
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		/// <summary>
		/// Must differ from TopLayer.Index, because both layers contain a state called "New State"
		/// and only the index separates them.
		/// </summary>
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		/// <summary>
		/// The Face states carry the prefix in both the field and the string, so the full reference
		/// reads FaceLayer.FaceBlink1 for "Face_Blink1".
		/// </summary>
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// Inherits from the base Parameters, so the names common to actors and the four below are
	/// reachable through this one class.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// The four names equal those in the alphabet controller's Parameters, so code that uses
		/// them can serve both controllers; a rename in one class has to be matched in the other to
		/// keep that true.
		/// </summary>
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
