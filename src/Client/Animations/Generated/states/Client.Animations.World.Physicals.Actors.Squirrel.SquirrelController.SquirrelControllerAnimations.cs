///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController;

/// <summary>
/// Names the squirrel controller's animations, which fall into groups by the prefix of the string,
/// such as Mushroom, Tree, Storybook and Songs. The class only supplies the names: neither the
/// order in which animations play nor the transitions between them are expressed here, so callers
/// must not derive a sequence from the order of the fields.
/// </summary>
public class SquirrelControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	/// <summary>
	/// The sign and sound groups each have a start, an idle and an end, declared in alphabetical
	/// order. By their names they would play as Start, Idle, End, the reverse of the order in which
	/// they stand.
	/// </summary>
	public static readonly global::Client.Animation MushroomSignEnd = new("Mushroom_Sign_End");
	public static readonly global::Client.Animation MushroomSignIdle = new("Mushroom_Sign_Idle");
	public static readonly global::Client.Animation MushroomSignStart = new("Mushroom_Sign_Start");
	public static readonly global::Client.Animation MushroomSoundEnd = new("Mushroom_Sound_End");
	public static readonly global::Client.Animation MushroomSoundIdle = new("Mushroom_Sound_Idle");
	public static readonly global::Client.Animation MushroomSoundStart = new("Mushroom_Sound_Start");
	public static readonly global::Client.Animation TreeAppear = new("Tree_Appear");
	public static readonly global::Client.Animation TreeDisappear = new("Tree_Disappear");
	public static readonly global::Client.Animation TreePeek = new("Tree_Peek");
	public static readonly global::Client.Animation TreePeekIdle = new("Tree_Peek_Idle");
	public static readonly global::Client.Animation TreeUnpeek = new("Tree_Unpeek");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation Wave = new("Wave");
	/// <summary>
	/// Unlike the mushroom groups, the guitar has an idle and an end but no start, so code that
	/// builds names from a prefix and "_Start" finds no match here.
	/// </summary>
	public static readonly global::Client.Animation SongsGuitarIdle = new("Songs_Guitar_Idle");
	public static readonly global::Client.Animation SongsGuitarEnd = new("Songs_Guitar_End");
	public static readonly global::Client.Animation Attention = new("Attention");
	public static readonly global::Client.Animation TalkExcited = new("Talk_Excited");
	public static readonly global::Client.Animation Powerofyet1 = new("Powerofyet_1");
	public static readonly global::Client.Animation Powerofyet2 = new("Powerofyet_2");
	
	/// <summary>
	/// Adds nothing to the inherited parameters.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
