///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.Customization.MouthShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.Customization;

public enum MouthShapes
{
	/// <summary>
	/// Keys the player's mouth shapes; names carry a three-digit number that is not the enum value
	/// in general.
	/// </summary>
	Mouth000Smile,
	Mouth001Smile,
	Mouth002Smile,
	Mouth003Smile,
	Mouth004Smile,
	Mouth005Neutral,
	Mouth006Neutral,
	Mouth007Neutral,
	/// <summary>
	/// Names skip from 007 to 010 here, so value and name part ways: Mouth007Neutral is 7 but
	/// Mouth010Angry is 8. Look shapes up by name, not by casting the number.
	/// </summary>
	Mouth010Angry,
	Mouth011Angry,
	Mouth012Angry,
	Mouth015Sad,
	Mouth016Sad,
	Mouth017Sad,
	Mouth018Sad,
	Mouth020Hungry,
	Mouth021Hungry,
	Mouth025Tired,
	Mouth026Tired,
	Mouth027Tired,
	Mouth028Tired,
	Mouth029Tired,
	Mouth030Happy,
	Mouth031Happy,
	Mouth035Sigh,
	Mouth036Confused,
	Mouth037Grin,
	Mouth038Smirk,
	Mouth039Confused,
	Mouth040Evil,
	Mouth041Wat,
	Mouth050Rat,
	Mouth051Tongue,
	Mouth052Cat,
	Mouth053Concentrate,
	/// <summary>
	/// The viseme shapes run from value 35 to 41, though their names say 100 to 106.
	/// </summary>
	Mouth100VisemeF,
	Mouth101VisemeA,
	Mouth102VisemeOO,
	Mouth103VisemeI,
	Mouth104VisemeE,
	Mouth105VisemeU,
	Mouth106VisemeS,
}
