/*
 * Orders xUnit's test collections, classes, methods and cases by name. The four interface methods
 * differ only in the name they select, and all hand their items to Sort. A null class or method
 * yields a null name, so it sorts first.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit.Sdk;
using Xunit.v3;

namespace Tests.Support;

/// <summary>Runs tests in the order of their names, so that every run and every checkout has the same order.</summary>
public sealed class NameOrder : ITestCollectionOrderer, ITestClassOrderer, ITestMethodOrderer, ITestCaseOrderer
{
    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> testCollections)
        where T : ITestCollection => Sort(testCollections, static collection => collection.TestCollectionDisplayName);

    public IReadOnlyCollection<T?> OrderTestClasses<T>(IReadOnlyCollection<T?> testClasses)
        where T : ITestClass => Sort(testClasses, static type => type?.TestClassName);

    public IReadOnlyCollection<T?> OrderTestMethods<T>(IReadOnlyCollection<T?> testMethods)
        where T : ITestMethod => Sort(testMethods, static method => method?.MethodName);

    public IReadOnlyCollection<T> OrderTestCases<T>(IReadOnlyCollection<T> testCases)
        where T : ITestCase => Sort(testCases, static testCase => testCase.TestCaseDisplayName);

    /// <summary>
    /// Ordinal comparison ignores the machine's culture: "Zoo" comes before "apple", because
    /// capitals have lower codes. OrderBy is stable, so items with equal names keep their incoming
    /// order.
    /// </summary>
    private static List<T> Sort<T>(IReadOnlyCollection<T> tests, Func<T, string?> getName) => [.. tests.OrderBy(getName, StringComparer.Ordinal)];
}
