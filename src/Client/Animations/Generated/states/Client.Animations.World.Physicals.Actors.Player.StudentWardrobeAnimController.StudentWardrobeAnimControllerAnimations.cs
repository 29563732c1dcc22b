///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController.StudentWardrobeAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController;

/// <summary>
/// Names the animations and parameters of the student wardrobe's animation controller, so that
/// callers refer to checked members instead of loose strings. The animations declared directly in
/// the class are joined by two nested classes, which hold those of two further layers together with
/// the index of the layer. Parameters adds this controller's parameter names to the inherited ones.
/// There is no behaviour here: the static fields are filled when their type is initialised and
/// cannot be reassigned. An identifier is its string without underscores and spaces, and only the
/// string is handed to Animation.
/// </summary>
public class StudentWardrobeAnimControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// In the Inspect names a trailing number tells variants of one subject apart. Hair has three,
	/// Buy has a single unnumbered one, and the remaining subjects have two. Code that picks a
	/// variant by number must therefore use a bound for each subject: 3 is valid for hair, but
	/// there is no third variant for eyes.
	/// </summary>
	public static readonly global::Client.Animation InspectBuy = new("Inspect_Buy");
	public static readonly global::Client.Animation InspectEyes1 = new("Inspect_Eyes1");
	public static readonly global::Client.Animation InspectEyes2 = new("Inspect_Eyes2");
	public static readonly global::Client.Animation InspectGlasses1 = new("Inspect_Glasses1");
	public static readonly global::Client.Animation InspectGlasses2 = new("Inspect_Glasses2");
	public static readonly global::Client.Animation InspectHair1 = new("Inspect_Hair1");
	public static readonly global::Client.Animation InspectHair2 = new("Inspect_Hair2");
	public static readonly global::Client.Animation InspectHair3 = new("Inspect_Hair3");
	public static readonly global::Client.Animation InspectPants1 = new("Inspect_Pants1");
	public static readonly global::Client.Animation InspectPants2 = new("Inspect_Pants2");
	public static readonly global::Client.Animation InspectShirt1 = new("Inspect_Shirt1");
	public static readonly global::Client.Animation InspectShirt2 = new("Inspect_Shirt2");
	public static readonly global::Client.Animation InspectShoes1 = new("Inspect_Shoes1");
	public static readonly global::Client.Animation InspectShoes2 = new("Inspect_Shoes2");
	public static readonly global::Client.Animation InspectSkin1 = new("Inspect_Skin1");
	public static readonly global::Client.Animation InspectSkin2 = new("Inspect_Skin2");
	public static readonly global::Client.Animation InspectWatch1 = new("Inspect_Watch1");
	public static readonly global::Client.Animation InspectWatch2 = new("Inspect_Watch2");
	/// <summary>
	/// Costume lacks the "Hats_" prefix of the names that follow, so a search by that prefix does
	/// not find it.
	/// </summary>
	public static readonly global::Client.Animation Costume = new("Costume");
	public static readonly global::Client.Animation HatsBat = new("Hats_Bat");
	public static readonly global::Client.Animation HatsBee = new("Hats_Bee");
	public static readonly global::Client.Animation HatsCat = new("Hats_Cat");
	public static readonly global::Client.Animation HatsChicken = new("Hats_Chicken");
	public static readonly global::Client.Animation HatsCow = new("Hats_Cow");
	public static readonly global::Client.Animation HatsCrocodile = new("Hats_Crocodile");
	public static readonly global::Client.Animation HatsDog = new("Hats_Dog");
	public static readonly global::Client.Animation HatsElephant = new("Hats_Elephant");
	public static readonly global::Client.Animation HatsHippo = new("Hats_Hippo");
	public static readonly global::Client.Animation HatsHorse = new("Hats_Horse");
	public static readonly global::Client.Animation HatsMonkey = new("Hats_Monkey");
	public static readonly global::Client.Animation HatsPig = new("Hats_Pig");
	public static readonly global::Client.Animation HatsRabbit = new("Hats_Rabbit");
	public static readonly global::Client.Animation HatsRat = new("Hats_Rat");
	public static readonly global::Client.Animation HatsSheep = new("Hats_Sheep");
	public static readonly global::Client.Animation HatsSnake = new("Hats_Snake");
	public static readonly global::Client.Animation HatsTiger = new("Hats_Tiger");
	public static readonly global::Client.Animation HatsBear = new("Hats_Bear");
	public static readonly global::Client.Animation HatsBird = new("Hats_Bird");
	public static readonly global::Client.Animation HatsChef = new("Hats_Chef");
	public static readonly global::Client.Animation HatsCowboy = new("Hats_Cowboy");
	public static readonly global::Client.Animation HatsFrog = new("Hats_Frog");
	public static readonly global::Client.Animation HatsGiraffe = new("Hats_Giraffe");
	public static readonly global::Client.Animation HatsHelicopter = new("Hats_Helicopter");
	public static readonly global::Client.Animation HatsHelmet = new("Hats_Helmet");
	public static readonly global::Client.Animation HatsPirate = new("Hats_Pirate");
	public static readonly global::Client.Animation HatsRobot = new("Hats_Robot");
	public static readonly global::Client.Animation HatsSpider = new("Hats_Spider");
	public static readonly global::Client.Animation HatsAlien = new("Hats_Alien");
	public static readonly global::Client.Animation HatsBaby = new("Hats_Baby");
	public static readonly global::Client.Animation HatsDoctor = new("Hats_Doctor");
	public static readonly global::Client.Animation HatsFish = new("Hats_Fish");
	public static readonly global::Client.Animation HatsFlower = new("Hats_Flower");
	public static readonly global::Client.Animation HatsFruit = new("Hats_Fruit");
	public static readonly global::Client.Animation HatsGremlin = new("Hats_Gremlin");
	public static readonly global::Client.Animation HatsMonster = new("Hats_Monster");
	public static readonly global::Client.Animation HatsStraw = new("Hats_Straw");
	public static readonly global::Client.Animation HatsTeddy = new("Hats_Teddy");
	public static readonly global::Client.Animation HatsToad = new("Hats_Toad");
	public static readonly global::Client.Animation HatsTop = new("Hats_Top");
	public static readonly global::Client.Animation HatsWoman = new("Hats_Woman");
	public static readonly global::Client.Animation HatsBlob = new("Hats_Blob");
	public static readonly global::Client.Animation HatsCockatrice = new("Hats_Cockatrice");
	public static readonly global::Client.Animation HatsJellyfish = new("Hats_Jellyfish");
	public static readonly global::Client.Animation HatsDuck = new("Hats_Duck");
	public static readonly global::Client.Animation HatsPanda = new("Hats_Panda");
	public static readonly global::Client.Animation HatsKing = new("Hats_King");
	public static readonly global::Client.Animation HatsQueen = new("Hats_Queen");
	public static readonly global::Client.Animation HatsElf = new("Hats_Elf");
	/// <summary>
	/// The numbers run from 1 to 7 without a gap. A zero-based index needs 1 added: index 0 stands
	/// for "Hats_Misc1" and index 6 for "Hats_Misc7".
	/// </summary>
	public static readonly global::Client.Animation HatsMisc1 = new("Hats_Misc1");
	public static readonly global::Client.Animation HatsMisc2 = new("Hats_Misc2");
	public static readonly global::Client.Animation HatsMisc3 = new("Hats_Misc3");
	public static readonly global::Client.Animation HatsMisc4 = new("Hats_Misc4");
	public static readonly global::Client.Animation HatsMisc5 = new("Hats_Misc5");
	public static readonly global::Client.Animation HatsMisc6 = new("Hats_Misc6");
	public static readonly global::Client.Animation HatsMisc7 = new("Hats_Misc7");
	
	/// <summary>
	/// A class of its own for the layer lets its names repeat those of another layer. NewState is
	/// declared here and in FaceLayer, which would not compile if both were fields of one class.
	/// </summary>
	public static class TopLayer
	{
		/// <summary>
		/// As a constant, the index is copied into the calling code at compile time. Assemblies
		/// that use it must be rebuilt when it changes.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		/// <summary>
		/// The string keeps the space that the identifier has to drop; "NewState" would be a
		/// different name. FaceLayer has the same text, so the name alone does not tell which layer
		/// is meant, and the layer's Index is needed as well.
		/// </summary>
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	/// <summary>
	/// Like TopLayer, this class is static and does not derive from ActorAnimations, so the
	/// inherited animations are not reachable through it.
	/// </summary>
	public static class FaceLayer
	{
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		/// <summary>
		/// The four face animations carry the number 1 but have no second variant, so the digit is
		/// a fixed part of the name here and not a range to choose from.
		/// </summary>
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// The new modifier states that this type deliberately hides the inherited nested type of the
	/// same name. Because it also derives from that type, the common parameters stay available
	/// through it, and callers need just this one class for both sets.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Parameter names are plain string constants, not Animation objects. The type of the value
		/// that belongs to each one is not recorded here, so the compiler cannot detect a setter of
		/// the wrong kind.
		/// </summary>
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
