///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.DescriptionProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Names the description props; several descriptions pair a bare entry with numbered variants, and
/// values follow declaration order, so Old is 1 and OldProp1 is 2.
/// </summary>
public enum DescriptionProps
{
	Big,
	Old,
	OldProp1,
	OldProp2,
	Short,
	ShortProp1,
	ShortProp2,
	Small,
	Tall,
	TallProp1,
	TallProp2,
	Young,
	YoungProp,
	YoungProp2,
}
