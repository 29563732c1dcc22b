/*
 * Checks that a class is recognised as derived from the open form of its generic base, and that
 * the search for derived types finds Child, a Base<int>, when asked for Base<string>.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ReflectiveEnumeratorTests : FlowTestBase
{
    [Fact]
    public void ReflectiveEnumeratorRecognisesGenericBaseClasses()
    {
        Assert.True(ReflectiveEnumerator.IsSubclassOf(typeof(Child), typeof(Base<>)));
        Assert.False(ReflectiveEnumerator.IsSubclassOf(typeof(Base<>), typeof(Base<int>)));
        // Type arguments do not matter.
        Assert.Equal([typeof(Child)], ReflectiveEnumerator.GetDerivedTypes(typeof(Base<string>), typeof(Child).Assembly));
    }

    private class Base<T>;

    private sealed class Child : Base<int>;
}
