///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.TopicDataSourceDocument.cs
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

[SerializationName("TopicDataSource")]
[Description("A datasource which represents a single topic")]
[DocumentCollection("DataSources")]
public partial class TopicDataSourceDocument : CurriculumDocument<TopicDataSourceDocument>
{
	/// <summary>
	/// Starts as Introductions, so JSON that leaves the topic out reads the same as JSON that names
	/// Introductions. Code that needs to tell the two apart cannot do so from this value. A lesson
	/// entry reaches it through TopicDataSource when its activity requires Topic data.
	/// </summary>
	[Description("The topic which this data source represents")]
	public WrenfoldTopic Topic { get; set; } = WrenfoldTopic.Introductions;
	
}
