using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>Finds all steps of the content build by reflection.</summary>
public static class ContentSteps
{
    public static IReadOnlyList<IContentStep> All() => [.. typeof(ContentSteps).Assembly.GetTypes()
        .Where(static type => typeof(IContentStep).IsAssignableFrom(type) && type is { IsAbstract: false, IsNested: false })
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (IContentStep)Activator.CreateInstance(type)!)];
}
