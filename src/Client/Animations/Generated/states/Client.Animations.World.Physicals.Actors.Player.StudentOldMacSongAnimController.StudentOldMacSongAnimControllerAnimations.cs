///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentOldMacSongAnimController.StudentOldMacSongAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentOldMacSongAnimController;

/// <summary>
/// Names the animations for a farm song on a player controller, grouped by prefix into animal,
/// tractor, pair and skip entries, with layer indexes and parameter keys alongside. The class only
/// holds data: choosing the animal, the tractor action or the half of a pair is left to the caller.
/// </summary>
public class StudentOldMacSongAnimControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// One field exists per animal, scattered among the tractor entries, so check the whole list
	/// before adding one. A duplicate field name fails to compile, but a second field with the same
	/// string would not.
	/// </summary>
	public static readonly global::Client.Animation OldMacAnimalChicken = new("OldMac_Animal_Chicken");
	public static readonly global::Client.Animation OldMacSkip = new("OldMac_Skip");
	public static readonly global::Client.Animation OldMacTractorIdle = new("OldMac_Tractor_Idle");
	/// <summary>
	/// Shares the OldMac_Animal prefix but names an entrance, not an animal. Code that collects
	/// animals by prefix has to leave it out.
	/// </summary>
	public static readonly global::Client.Animation OldMacAnimalEnter = new("OldMac_Animal_Enter");
	public static readonly global::Client.Animation OldMacAnimalHorse = new("OldMac_Animal_Horse");
	public static readonly global::Client.Animation OldMacTractorEieio = new("OldMac_Tractor_Eieio");
	/// <summary>
	/// Multi and Single are separate names with no shared selector, so the caller must decide
	/// between them from its own count of animals.
	/// </summary>
	public static readonly global::Client.Animation OldMacTractorPointAnimalMulti = new("OldMac_Tractor_PointAnimalMulti");
	public static readonly global::Client.Animation OldMacTractorPointAnimalSingle = new("OldMac_Tractor_PointAnimalSingle");
	public static readonly global::Client.Animation OldMacAnimalCow = new("OldMac_Animal_Cow");
	public static readonly global::Client.Animation OldMacAnimalDuck = new("OldMac_Animal_Duck");
	public static readonly global::Client.Animation OldMacAnimalSheep = new("OldMac_Animal_Sheep");
	public static readonly global::Client.Animation OldMacAnimalGoat = new("OldMac_Animal_Goat");
	/// <summary>
	/// Distinct from OldMacSkip above, which lacks the Tractor part; the two are not
	/// interchangeable.
	/// </summary>
	public static readonly global::Client.Animation OldMacTractorSkip = new("OldMac_Tractor_Skip");
	public static readonly global::Client.Animation OldMacAnimalHippo = new("OldMac_Animal_Hippo");
	public static readonly global::Client.Animation OldMacAnimalPig = new("OldMac_Animal_Pig");
	public static readonly global::Client.Animation OldMacAnimalRat = new("OldMac_Animal_Rat");
	public static readonly global::Client.Animation OldMacAnimalLizard = new("OldMac_Animal_Lizard");
	public static readonly global::Client.Animation OldMacAnimalCat = new("OldMac_Animal_Cat");
	public static readonly global::Client.Animation OldMacAnimalBee = new("OldMac_Animal_Bee");
	public static readonly global::Client.Animation OldMacAnimalBat = new("OldMac_Animal_Bat");
	public static readonly global::Client.Animation OldMacAnimalTiger = new("OldMac_Animal_Tiger");
	public static readonly global::Client.Animation OldMacAnimalSnake = new("OldMac_Animal_Snake");
	public static readonly global::Client.Animation OldMacAnimalPanda = new("OldMac_Animal_Panda");
	public static readonly global::Client.Animation OldMacAnimalDog = new("OldMac_Animal_Dog");
	public static readonly global::Client.Animation OldMacAnimalMonkey = new("OldMac_Animal_Monkey");
	/// <summary>
	/// The string has a lower-case eieio while the identifier capitalises it, and the tractor entry
	/// uses Eieio in both. Rebuilding this string from the field name would give the wrong case, so
	/// copy the literal.
	/// </summary>
	public static readonly global::Client.Animation OldMacPairEieio1 = new("OldMac_Pair_eieio1");
	public static readonly global::Client.Animation OldMacPairEieio2 = new("OldMac_Pair_eieio2");
	/// <summary>
	/// Pair entries come as 1 and 2 for both eieio and Idle, so a number chosen for one has a
	/// counterpart in the other.
	/// </summary>
	public static readonly global::Client.Animation OldMacPairIdle1 = new("OldMac_Pair_Idle1");
	public static readonly global::Client.Animation OldMacPairIdle2 = new("OldMac_Pair_Idle2");
	
	public static class TopLayer
	{
		/// <summary>
		/// Being const, this can be used in switch labels and attribute arguments, which the static
		/// readonly Animation fields cannot.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// Adds no song-specific keys: the constants are the same four that the other student
	/// controllers here declare, and base keys arrive through inheritance.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
