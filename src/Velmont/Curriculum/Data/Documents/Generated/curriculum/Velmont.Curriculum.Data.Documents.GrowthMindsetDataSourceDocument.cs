///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.GrowthMindsetDataSourceDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("GrowthMindsetDataSource")]
[Description("A data source used for the Growth Mindset Activity")]
[DocumentCollection("DataSources")]
public partial class GrowthMindsetDataSourceDocument : CurriculumDocument<GrowthMindsetDataSourceDocument>
{
	/// <summary>
	/// Refers to the animation by plain name and not by a document link, so no registry lookup can
	/// show that the name is wrong or out of date. Renaming the animation means changing this text
	/// too. It is null until set, so readers must allow for a missing name.
	/// </summary>
	[Description("The name of the animation used in the growth mindset activity")]
	public string? AnimationName { get; set; }
	
}
