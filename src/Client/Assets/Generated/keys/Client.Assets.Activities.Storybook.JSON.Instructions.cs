///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.JSON.Instructions.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook.JSON;

/// <summary>
/// Keys the data for twelve pages in numeric rather than text order, so each value is the page
/// number minus one: Page1Data is 0 and Page10Data is 9.
/// </summary>
public enum Instructions
{
	Page1Data,
	Page2Data,
	Page3Data,
	Page4Data,
	Page5Data,
	Page6Data,
	Page7Data,
	Page8Data,
	Page9Data,
	Page10Data,
	Page11Data,
	Page12Data,
}
