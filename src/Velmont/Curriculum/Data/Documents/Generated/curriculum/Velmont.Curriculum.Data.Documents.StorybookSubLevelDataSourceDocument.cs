///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.StorybookSubLevelDataSourceDocument.cs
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

[SerializationName("StorybookSubLevelDataSource")]
[Description("A data source representing a single storybook sub level, is in the process of being phased out")]
[DocumentCollection("DataSources")]
public partial class StorybookSubLevelDataSourceDocument : CurriculumDocument<StorybookSubLevelDataSourceDocument>
{
	/// <summary>
	/// The only value this document adds, with no display name or simplified flag;
	/// Storybook2DataSourceDocument uses the same enum and has both. The initial Introductions also
	/// shows when nothing was set, so the value alone does not prove that a choice was made.
	/// </summary>
	[Description("The storybook sub level this document represents")]
	public WrenfoldStorybookSubLevel SubLevel { get; set; } = WrenfoldStorybookSubLevel.Introductions;
	
}
