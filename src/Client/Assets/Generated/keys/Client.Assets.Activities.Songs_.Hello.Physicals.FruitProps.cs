///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.FruitProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Gives each fruit prop a typed key; with no explicit values, Apple is 0 and Watermelon is 7.
/// </summary>
public enum FruitProps
{
	Apple,
	Banana,
	Grape,
	Lime,
	Mango,
	Orange,
	Pineapple,
	Watermelon,
}
