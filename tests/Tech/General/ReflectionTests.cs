/*
 * Checks the helpers that work through reflection: parsing and listing enumeration members,
 * finding values by full name, recognising generic bases, copying properties, and reaching private
 * members. The private nested types serve as targets for the last three, while Pets and Foods sit
 * in a namespace of their own, so that lookups by namespace find just those two. The names, values
 * and order of these samples are part of the expected results.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tests.General.Samples;
using Tests.Support;
using Xunit;

namespace Tests.General
{
    public sealed class ReflectionTests : FlowTestBase
    {
        private enum Nested
        {
            Member,
        }

        /// <summary>
        /// The protected property is reached through Child, to show that inherited members are
        /// found.
        /// </summary>
        private class Base<T>
        {
            protected string Reachable { get; set; } = "base";
        }

        private sealed class Child : Base<int>
        {
            private int _number = 3;

            public event Action<string>? Said;

            public string Number => "no field " + _number + (Said == null);

            /// <summary>
            /// Returns the new sum, so a test can compare the result with the field.
            /// </summary>
            private int Add(int more) => _number += more;
        }

        /// <summary>
        /// Shares its property names with Target, but Count has another type there.
        /// </summary>
        private sealed class Source
        {
            public int Count { get; set; } = 12;

            public List<int> Items { get; set; } = [1];
        }

        private sealed class Target
        {
            public string? Count { get; set; }

            public List<int>? Items { get; set; }
        }

        /// <summary>
        /// Surrounding spaces are ignored, and "DOG" gives Dog (1) although dog (4) matches too.
        /// Numbers and comma-separated lists are accepted; an unknown name gives null.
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
        public void FindsMembersByName(string name, bool ignoreCase, Pets? pet)
        {
            Assert.Equal(pet != null, EnumUtil.TryParse(typeof(Pets), name, out var found, ignoreCase: ignoreCase));
            Assert.Equal(pet, found);
            // The name is recorded even if parsing fails, in lower case and with its spaces kept.
            Assert.Contains("tests.general.samples.pets." + name.ToLowerInvariant(), NeededAssets.All);
        }

        [Fact]
        public void ListsMembersByValue()
        {
            // None (-1) comes first, so the order is by signed value. Enum.GetValues compares
            // unsigned and would put it last.
            Assert.Equal([Pets.None, Pets.Nothing, Pets.Dog, Pets.Cat, Pets.dog, Pets.Fish], EnumUtil.GetEnumVals<Pets>());
            // Nothing is among the flags because zero is contained in any value.
            Assert.Equal([Pets.Nothing, Pets.Cat, Pets.Fish], (Pets.Cat | Pets.Fish).GetFlags());
            Assert.False(EnumUtil.HasFlag(null, Pets.Dog));
            // Conversion goes by name: Foods.Fish is 1 and Pets.Fish is 8. By value the result
            // would be Dog.
            Assert.Equal(Pets.Fish, EnumUtil.Convert<Pets>(Foods.Fish));
            Assert.Throws<ArgumentException>(static () => EnumUtil.Convert<Pets>(Foods.Bread));
            // Nested is missing from the result because its namespace is Tests.General.
            Assert.Equal([typeof(Pets), typeof(Foods)], typeof(Pets).GetEnumTypesInTypeNamespace());
        }

        [Fact]
        public void ADescriptionCanBeSet()
        {
            Assert.Equal("Fish", Foods.Fish.GetDescription());
            Assert.Equal("Bread", Foods.Bread.GetDescription());
            // Changes the description for later readers too, so the check of the earlier text has
            // to come before it.
            Foods.Bread.SetDescription("A loaf");
            Assert.Equal("A loaf", Foods.Bread.GetDescription());
            // Fish carries no Description attribute that could be changed, unlike Bread.
            Assert.Throws<InvalidOperationException>(static () => Foods.Fish.SetDescription("x"));
            Assert.Throws<IndexOutOfRangeException>(static () => ((Foods)77).GetDescription());
        }

        /// <summary>
        /// The member name is matched without regard to case. Unknown types, nested types and names
        /// without a type part give null.
        /// </summary>
        [Theory]
        [InlineData("Tests.General.Samples.Foods.fish", Foods.Fish)]
        [InlineData("Tests.General.Samples.Drinks.Milk", null)]
        [InlineData("Tests.General.ReflectionTests+Nested.Member", null)]
        [InlineData("Fish", null)]
        [InlineData("Tests.General.Samples.Foods[], Other.Fish", null)]
        [InlineData("", null)]
        [InlineData(".", null)]
        public void FindsValuesByFullName(string name, object? value)
        {
            Assert.Equal(value, AssemblyUtil.EnumParse(typeof(ReflectionTests), name));
            Assert.Equal(value, AssemblyUtil.EnumParseOrNull(typeof(ReflectionTests), name));
            Assert.Equal(value, AssemblyUtil.SelectObjectFromTypes([typeof(Nested), typeof(Foods)], name));
        }

        [Fact]
        public void TheFullNameOfAValueLeadsBackToIt()
        {
            var name = AssemblyUtil.GetFullNameObject(Foods.Bread);
            Assert.Equal(Foods.Bread, AssemblyUtil.EnumParse(typeof(Foods), name));
            // A missing member of a known type makes EnumParse throw, although an unknown type
            // gives null. EnumParseOrNull returns null in both cases.
            Assert.Throws<ArgumentException>(static () => AssemblyUtil.EnumParse(typeof(Foods), "Tests.General.Samples.Foods.Milk"));
            Assert.Null(AssemblyUtil.EnumParseOrNull(typeof(Foods), "Tests.General.Samples.Foods.Milk"));
            Assert.Equal("Tests.General.Samples.Foods", AssemblyUtil.GetFullNameObject(typeof(Foods)));
            Assert.Equal("a.b", AssemblyUtil.GetFullNameObject("a.b"));
        }

        [Fact]
        public void ListsWhatLiesBelowAName()
        {
            // An enumeration value is equal only to one of its own type, so this also shows which
            // Fish came from where.
            Assert.Equal([Pets.Fish, Foods.Fish], AssemblyUtil.GetChildObjectsOf(typeof(Pets), "Tests.General.Samples", "Fish"));
            Assert.Equal(
                ["Tests.General.Samples.Pets", "Tests.General.Samples.Foods"],
                AssemblyUtil.GetChildNamesOf(typeof(Pets), "Tests.General.Samples"));
            // A namespace counts as a child too; the filter drops the other names below
            // Tests.General.
            Assert.Equal(["Tests.General.Samples"], AssemblyUtil.GetChildNamesOf(typeof(Pets), "Tests.General").Where(static name => name.EndsWith("Samples")));
        }

        /// <summary>
        /// A class matches the open form of its generic base, but not the other way round. The
        /// search ignores type arguments, so Base&lt;string&gt; finds a child of Base&lt;int&gt;.
        /// </summary>
        [Fact]
        public void KnowsGenericBases()
        {
            Assert.True(ReflectiveEnumerator.IsSubclassOf(typeof(Child), typeof(Base<>)));
            Assert.False(ReflectiveEnumerator.IsSubclassOf(typeof(Base<>), typeof(Base<int>)));
            Assert.Equal([typeof(Child)], ReflectiveEnumerator.GetDerivedTypes(typeof(Base<string>), typeof(Child).Assembly));
        }

        [Fact]
        public void CopiesPropertiesByName()
        {
            var copy = AutoMapper.TypeToTypeReflection<Source, Target>(new Source());
            Assert.Equal("12", copy.Count);
            // The number was converted to text, but the list is not copied, although both
            // properties hold the same type.
            Assert.Null(copy.Items);
        }

        [Fact]
        public void CheatsReachWhatIsClosed()
        {
            var child = new Child();
            Cheat.SetValue(child, "_number", 5);
            // The field was set to 5, and 5 + 2 = 7 is both returned and stored.
            Assert.Equal(7, Cheat.CallMethod(child, "Add", 2));
            Assert.Equal(7, Cheat.GetValue<int>(child, "_number"));
            Cheat.SetValue(child, "Reachable", "changed");
            Assert.Equal("changed", Cheat.GetValue<string>(child, "Reachable"));

            var said = "";
            // Nobody has subscribed yet, so this must pass without an error and leave the text
            // empty.
            Cheat.FireEvent(child, "Said", "nobody hears");
            child.Said += text => said += text;
            Cheat.FireEvent(child, "Said", "hello");
            Assert.Equal("hello", said);
        }

        [Fact]
        public void ACheatThatFindsNothingDoesNothing()
        {
            Cheat.SetValue(this, "NoSuch", 5);
            Cheat.FireEvent(this, "NoSuch");
            Assert.Null(Cheat.CallMethod(this, "NoSuch"));
            Assert.Equal(0, Cheat.GetValue<int>(this, "NoSuch"));
            Assert.Null(Cheat<Child>.GetValue<string>("NoSuch"));
            // A missing list is returned as an empty one, whereas a missing text gives null and a
            // missing number 0.
            Assert.Empty(Cheat.GetValue<List<int>>(this, "NoSuch"));
        }
    }
}

namespace Tests.General.Samples
{
    /// <summary>
    /// Two names differ only by case, and the negative member tells signed from unsigned sorting.
    /// The declaration order differs from the order by value.
    /// </summary>
    [Flags]
    public enum Pets
    {
        Nothing = 0,
        dog = 4,
        Dog = 1,
        Cat = 2,
        Fish = 8,
        None = -1,
    }

    /// <summary>
    /// Fish has the value 1 here and 8 in Pets, which tells conversion by name from conversion by
    /// value.
    /// </summary>
    public enum Foods
    {
        /// <summary>
        /// SetDescription needs this attribute to be present.
        /// </summary>
        [Description("")]
        Bread,
        Fish,
    }
}
