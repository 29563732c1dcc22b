/*
 * Checks the translation between enum members or types and their full names, in both directions,
 * and the listing of what lies below a namespace. The type passed as first argument does not limit
 * the search to itself: the test class leads to Foods, and Pets does too.
 */
using System;
using System.Linq;
using Tech.General;
using Tests.General.Samples;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class AssemblyUtilTests : FlowTestBase
{
    /// <summary>
    /// Its full name contains a "+", and the lookup gives null for it even when the type is passed
    /// in directly.
    /// </summary>
    private enum Nested
    {
        Member,
    }

    [Theory]
    [InlineData("Tests.General.Samples.Foods.fish", Foods.Fish)]
    [InlineData("Tests.General.Samples.Drinks.Milk", null)]
    [InlineData("Tests.General.AssemblyUtilTests+Nested.Member", null)]
    [InlineData("Fish", null)]
    [InlineData("Tests.General.Samples.Foods[], Other.Fish", null)]
    [InlineData("", null)]
    [InlineData(".", null)]
    public void AssemblyUtilFindsEnumMembersByFullName(string name, object? value)
    {
        // Names without a matching type give null from all three methods, malformed ones included.
        // The member name is matched without regard to case, as "fish" shows.
        Assert.Equal(value, AssemblyUtil.EnumParse(typeof(AssemblyUtilTests), name));
        Assert.Equal(value, AssemblyUtil.EnumParseOrNull(typeof(AssemblyUtilTests), name));
        Assert.Equal(value, AssemblyUtil.SelectObjectFromTypes([typeof(Nested), typeof(Foods)], name));
    }

    [Fact]
    public void FullNameOfAnEnumMemberLeadsBackToIt()
    {
        var name = AssemblyUtil.GetFullNameObject(Foods.Bread);
        Assert.Equal(Foods.Bread, AssemblyUtil.EnumParse(typeof(Foods), name));
    }

    [Fact]
    public void AssemblyUtilNamesATypeInFullAndReturnsATextUnchanged()
    {
        Assert.Equal("Tests.General.Samples.Foods", AssemblyUtil.GetFullNameObject(typeof(Foods)));
        Assert.Equal("a.b", AssemblyUtil.GetFullNameObject("a.b"));
    }

    [Fact]
    public void AssemblyUtilReportsAnUnknownEnumMemberUnlessNullIsAllowed()
    {
        const string Unknown = "Tests.General.Samples.Foods.Milk";
        // Here the type exists and just the member is missing, which is an error for EnumParse,
        // whereas an unknown type gives null.
        Assert.Throws<ArgumentException>(static () => AssemblyUtil.EnumParse(typeof(Foods), Unknown));
        Assert.Null(AssemblyUtil.EnumParseOrNull(typeof(Foods), Unknown));
    }

    [Fact]
    public void AssemblyUtilListsTypesAndMembersBelowANamespace()
    {
        var fish = AssemblyUtil.GetChildObjectsOf(typeof(Pets), "Tests.General.Samples", "Fish");
        // Sorted by type name, because reflection promises no fixed order.
        Assert.Equal([Foods.Fish, Pets.Fish], fish.OrderBy(static member => member.GetType().Name));
        Assert.Equal(
            ["Tests.General.Samples.Foods", "Tests.General.Samples.Pets"],
            AssemblyUtil.GetChildNamesOf(typeof(Pets), "Tests.General.Samples").Order());
        // Asked about the parent, the method returns the child namespace once, although it holds
        // several types. The filter drops the other names found there.
        Assert.Equal(["Tests.General.Samples"], AssemblyUtil.GetChildNamesOf(typeof(Pets), "Tests.General").Where(static name => name.EndsWith("Samples")));
    }
}
