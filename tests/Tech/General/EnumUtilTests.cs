/*
 * Checks the enum helpers for finding, listing, converting and describing members, mostly on the
 * sample enumeration Pets, which has both a Dog and a dog.
 */
using System;
using System.Linq;
using Tech.General;
using Tests.General.Samples;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class EnumUtilTests : FlowTestBase
{
    /// <summary>
    /// When case is ignored, "dog" finds Dog, which comes before dog in the order of values. Outer
    /// spaces, numbers and lists with commas are accepted too; null means that nothing is found.
    /// </summary>
    [Theory]
    [InlineData("dog", true, Pets.Dog)]
    [InlineData(" Dog ", false, Pets.Dog)]
    [InlineData("dog", false, Pets.dog)]
    [InlineData("fish", false, null)]
    [InlineData("DOG", true, Pets.Dog)]
    [InlineData("-1", true, Pets.None)]
    [InlineData("cat, fish", true, Pets.Cat | Pets.Fish)]
    [InlineData("", true, null)]
    [InlineData("horse", true, null)]
    public void EnumUtilFindsMembersByNameAndRecordsThemAsNeeded(string name, bool ignoreCase, Pets? pet)
    {
        Assert.Equal(pet != null, EnumUtil.TryParse(typeof(Pets), name, out var found, ignoreCase: ignoreCase));
        Assert.Equal(pet, found);
        // The name is recorded in lower case behind that of its type, even if the lookup fails, as
        // for "horse".
        Assert.Contains("tests.general.samples.pets." + name.ToLowerInvariant(), NeededAssets.All);
    }

    /// <summary>
    /// None is -1 and must come first, whereas Enum.GetValues sorts by unsigned value and would put
    /// it last.
    /// </summary>
    [Fact]
    public void EnumUtilListsMembersInTheOrderOfTheirValues() =>
        Assert.Equal([Pets.None, Pets.Nothing, Pets.Dog, Pets.Cat, Pets.dog, Pets.Fish], EnumUtil.GetEnumVals<Pets>());

    /// <summary>
    /// None has all bits set and so is not contained in Cat | Fish, while Nothing is listed.
    /// </summary>
    [Fact]
    public void GetFlagsReturnsTheFlagsOfAnEnumValue() => Assert.Equal([Pets.Nothing, Pets.Cat, Pets.Fish], (Pets.Cat | Pets.Fish).GetFlags());

    [Fact]
    public void EnumUtilFindsNoFlagInNull() => Assert.False(EnumUtil.HasFlag(null, Pets.Dog));

    [Fact]
    public void EnumUtilConvertsMembersToThoseOfTheSameName()
    {
        Assert.Equal(Pets.Fish, EnumUtil.Convert<Pets>(Foods.Fish));
        // Pets has no Bread, so there is no name to convert to.
        Assert.Throws<ArgumentException>(static () => EnumUtil.Convert<Pets>(Foods.Bread));
    }

    /// <summary>
    /// Sorted by name because reflection promises no order.
    /// </summary>
    [Fact]
    public void GetEnumTypesInTypeNamespaceReturnsTheEnumerationsOfANamespace() =>
        Assert.Equal([typeof(Foods), typeof(Pets)], typeof(Pets).GetEnumTypesInTypeNamespace().OrderBy(static type => type.Name));

    [Fact]
    public void EnumMemberDescriptionCanBeReadAndSet()
    {
        Assert.Equal("Fish", Foods.Fish.GetDescription());
        Assert.Equal("Bread", Foods.Bread.GetDescription());
        Foods.Bread.SetDescription("A loaf");
        // An enum value holds no state, so the new text must be stored with the member and apply
        // to later reads.
        Assert.Equal("A loaf", Foods.Bread.GetDescription());
        Assert.Throws<InvalidOperationException>(static () => Foods.Fish.SetDescription("x"));
        Assert.Throws<IndexOutOfRangeException>(static () => ((Foods)77).GetDescription());
    }
}
