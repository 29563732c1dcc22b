/*
 * Feeds single rows to the validators of the outfit and deal tables and compares the error text
 * that comes back, where null means that the row is accepted. Both validators also receive the
 * rows accepted so far, against which they check references and repetitions. One more test writes
 * an outfit to its stored form and reads it back.
 */
using Client.CharacterCustomization;
using Client.GameData.Common;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

/// <summary>Tests of the rows in the tables of outfits and deals.</summary>
public sealed class OutfitRowTests : FlowTestBase
{
    /// <summary>
    /// The key of an asset that exists. With a "y" added it names none, which the case of the
    /// missing asset relies on.
    /// </summary>
    private const string Spike = "Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair01.Spike";

    /// <summary>
    /// A faulty row has one fault, so the expected message does not depend on the order of the
    /// checks. Hair passes with both parameters null, while a Hat needs hair types in Param1 and
    /// animations in Param2, separated by commas.
    /// </summary>
    [Theory]
    [InlineData("", "Cap", Spike, null, null, "Invalid Category (), it should not be empty!")]
    [InlineData("Cape", "Cap", Spike, null, null, "Invalid Category, there's no category Cape supported!")]
    [InlineData("Hair", "", Spike, null, null, "Invalid Type (), it should not be empty!")]
    [InlineData("Hair", "Cap", Spike, null, null, "Invalid Suit (Boys), it should be Male, Female or Both!", "Boys")]
    [InlineData("Hair", "Cap", "", null, null, "Invalid Asset (), it should not be empty!")]
    [InlineData("Hair", "Cap", Spike + "y", null, null, "Invalid Asset (" + Spike + "y) doesn't exist, but it is expected!")]
    [InlineData("Hair", "Cap", Spike, null, null, null)]
    [InlineData("Hat", "Cap", Spike, "", null, "Invalid Param1 (), it should not be empty!")]
    [InlineData("Hat", "Cap", Spike, "Spike,Mane", null, "Invalid Param1 (Compartible Hair), Mane does not exist!")]
    [InlineData("Hat", "Cap", Spike, "Spike", "", "Invalid Param2 (), it should not be empty!")]
    [InlineData("Hat", "Cap", Spike, "Spike", "Hats_Cat,Hats_Sofa",
        "Invalid Param2 (Animation), Hats_Sofa doesn't exist in StudentWardrobeAnimControllerAnimations, and it is expected!")]
    [InlineData("Hat", "Cap", Spike, "Spike", "Hats_Cat", null)]
    public void OutfitDataReportsEachFaultOfARow(
        string category, string type, string asset, string? param1, string? param2, string? expected, string suit = "Both")
    {
        var row = new OutfitData.Buffer { Category = category, Type = type, Suit = suit, Asset = asset, Param1 = param1, Param2 = param2 };
        // The only earlier row is the hair Spike. "Spike,Mane" therefore passes its first name and
        // fails at Mane.
        var outfit = OutfitData.ValidateAndCreate(row, "Outfits", [new OutfitData("Hair", "Spike", 0, "Both", Spike)], out var error);
        Assert.Equal(expected, error);
        Assert.Equal(expected == null, outfit != null);
    }

    [Fact]
    public void OutfitDataIsReadBackAsWritten()
    {
        var hat = new OutfitData("Hat", "Cap", 5, "Both", Spike, "Spike", "Hats_Cat");
        // The outfits are compared as text, so a field counts only if ToString writes it.
        Assert.Equal(hat.ToString(), OutfitData.ParseObjectToData(OutfitData.ParseDataToObject(hat)).ToString());
    }

    /// <summary>
    /// Names match in any case: "hat" repeats the Hat that is already there, and "top" with "award"
    /// passes. The number "7" is refused, although .NET's enum parsing by itself accepts numeric
    /// text.
    /// </summary>
    [Theory]
    [InlineData("", "Sale", "Category column should not be empty!")]
    [InlineData("Cape", "Sale", "Invalid Category (Cape)")]
    [InlineData("7", "Sale", "Invalid Category (7)")]
    [InlineData("hat", "Sale", "Repeat Category (Hat)")]
    [InlineData("Top", "", "Deal column should not be empty!")]
    [InlineData("Top", "Gift", "Invalid Deal (Gift)")]
    [InlineData("top", "award", null)]
    public void OutfitDataDealReportsEachFaultOfARow(string category, string deal, string? expected)
    {
        var row = new OutfitDataDeal.Buffer { Category = category, Deal = deal };
        OutfitDataDeal.ValidateAndCreate(row, "Deals", [new OutfitDataDeal(OutfitSlot.Hat, OutfitDeal.Award)], out var error);
        Assert.Equal(expected, error);
    }
}
